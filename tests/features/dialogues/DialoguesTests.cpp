#include "features/dialogues/DialogueSystemConfig.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "support/WholeGame.hpp"

using namespace Features::Dialogues;
using Boot::GlobalState;
using Global::PanelName;
using Presentation::StageId;
using testing::IsEmpty;

namespace {

class DialoguesTests : public WholeGame {
protected:
    void Start(bool isOn) {
        engine::Config<DialogueSystemConfig>::Change([&](DialogueSystemConfig& config) {
            config.IsOn = isOn;
            config.TutorialDialogueKeys = {{StageId::BlackJackRules, "Test"}};
            config.Dialogues = {
                {"Test", {{{}, "A", "123<b>456</b>789"}, {{}, "B", "Two"}, {{}, "C", "Three"}}}};
        });
        Play("tutorial off");
        Game->Restart(false);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(3);
        _changes = Dialogues().DialogueStageChanged().Subscribe([this] { ++Changes; });
    }
    Features::Dialogues::IDialogueSystemService& Dialogues() {
        return Get<Features::Dialogues::IDialogueSystemService>();
    }
    bool IsOpen() { return Get<Ui::IPanelService>().IsOpen(PanelName::DialoguePanel); }

    int Changes = 0;

private:
    engine::Subscription _changes;
};

TEST_F(DialoguesTests, TypeEachLineAndWaitForThePlayer) {
    Start(true);
    const engine::Task<> dialogue = Dialogues().PlayTutorialDialogue(StageId::BlackJackRules);
    for (int line = 0; line < 3; ++line) {
        Run(1);
        EXPECT_EQ(Changes, line);
        ASSERT_FALSE(dialogue.IsFinished());
        Play("tap DialoguePanel/Box/Skip");
    }
    Run(1);
    EXPECT_TRUE(dialogue.IsFinished());
    EXPECT_FALSE(IsOpen());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(DialoguesTests, CanBeCutOff) {
    Start(true);
    const engine::Task<> dialogue = Dialogues().PlayTutorialDialogueWithoutHide(StageId::BlackJackRules);
    Run(0.5);
    EXPECT_TRUE(IsOpen());
    Dialogues().ForceCancelDialogue();
    Run(0.5);
    EXPECT_TRUE(dialogue.IsFinished());
    EXPECT_FALSE(IsOpen());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(DialoguesTests, GoOnWithoutALineForALesson) {
    Start(true);
    EXPECT_TRUE(Dialogues().PlayTutorialDialogueWithoutHide(StageId::Plinko).IsFinished());
    EXPECT_TRUE(Log.Has("Cant find tutorial dialogue key for Plinko"));
}

TEST_F(DialoguesTests, AreOverAtOnceWhereNobodyTalks) {
    Start(false);
    EXPECT_TRUE(Dialogues().PlayTutorialDialogue(StageId::BlackJackRules).IsFinished());
    EXPECT_TRUE(Dialogues().PlayDialogue("Test").IsFinished());
    EXPECT_FALSE(IsOpen());
}

}
