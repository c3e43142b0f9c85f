/*
 * Tests chests in the running game: taps open and close them, and their lists show the rewards'
 * amounts. Each chest is made from its template on the effects canvas, so the game has to be
 * started up to the table's loading first.
 */
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "rewards/boxes/ButtonClicksOnGiftRewardsSelectionObserverMonoComponent.hpp"
#include "rewards/boxes/ChestActorClicksObserverMonoComponent.hpp"
#include "rewards/boxes/ChestActorRewardsFactoryMonoComponent.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "support/WholeGame.hpp"

using namespace engine;
using namespace Rewards;

namespace {

class ChestActors : public WholeGame {
protected:
    ChestActors() { EXPECT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState)); }
    Foundation::Actor& AddChest() {
        return TemplateHandle("rewards/ChestActor")
            .Instantiate<Foundation::Actor>(Get<Presentation::IEffectsCanvas>().UIRoot());
    }
    static void Tap(Foundation::Actor& chest) { chest.Get<Button>()->Click(); }
    // After the fade.
    bool IsOpen(Foundation::Actor& chest) {
        Run(0.3);
        const bool isOpen = chest.Get<ChestActorClicksObserverMonoComponent>()->Opened;
        // What is seen has to agree with the flag: fully visible when open, fully hidden when
        // closed.
        EXPECT_EQ(chest.Holder().Find("Contents")->Get<CanvasGroup>()->Alpha, isOpen ? 1 : 0);
        return isOpen;
    }
};

TEST_F(ChestActors, ShowTheListOfOneAtATime) {
    auto &first = AddChest(), &second = AddChest();
    // The observer sits on the parent that both chests share and is handed the two of which one at
    // most may be open.
    auto& selection =
        first.Holder().Parent()->AddComponent<ButtonClicksOnGiftRewardsSelectionObserverMonoComponent>();
    selection.Initialize({first, second});
    Run(0.1);
    EXPECT_FALSE(IsOpen(first));
    Tap(first);
    EXPECT_TRUE(IsOpen(first));
    Tap(second);
    EXPECT_TRUE(IsOpen(second));
    // Nobody tapped the first one again; opening the second closed it.
    EXPECT_FALSE(IsOpen(first));
    Tap(second);
    EXPECT_FALSE(IsOpen(second));
}

TEST_F(ChestActors, ListWhatTheyHold) {
    auto& chest = AddChest();
    auto& list = *chest.Get<ChestActorRewardsFactoryMonoComponent>();
    list.SpawnRewards({std::make_shared<BlackJackReward>(1500), std::make_shared<EnergyReward>(20)});
    std::vector<std::string> texts;
    for (const Text* text : chest.Holder().Find("Contents/Rewards")->GetAllInChildren<Text>())
        texts.push_back(text->GetText());
    // The plus is a text of its own, between the coins and the energy.
    EXPECT_THAT(texts, testing::ElementsAre("1.5K", "+", "20"));
    // A kind of reward the list does not take is refused with an exception, not left out.
    EXPECT_THROW(list.SpawnRewards({std::make_shared<CrownReward>(1)}), std::invalid_argument);
}

}
