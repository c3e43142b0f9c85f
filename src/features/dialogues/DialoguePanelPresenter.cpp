#include "features/dialogues/DialoguePanelPresenter.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::Dialogues {

using namespace engine;

Task<> DialoguePanelPresenter::Initialize() {
    if (_parts.empty())
        throw std::logic_error("nobody says anything");
    ShowCharacter(_parts.front());
    Panel()->Speech->SetText("");
    Panel()->SkipButton->Holder().SetActive(false);
    return {};
}

Task<> DialoguePanelPresenter::Play() {
    const CancellationToken token = Panel()->DestroyToken();
    const auto parts = _parts;
    for (const DialoguePart& part : parts) {
        if (&part != &parts.front())
            _dialogueSystemService->DialogueStageChanged().Raise();
        ShowCharacter(part);
        Panel()->SkipButton->Holder().SetActive(false);
        co_await Type(part.Text, token);
        Panel()->SkipButton->Holder().SetActive(true);
        co_await Panel()->SkipButton->WaitForClick(token);
    }
    Panel()->SkipButton->Holder().SetActive(false); // the panel may stay
}

void DialoguePanelPresenter::ShowCharacter(const DialoguePart& part) {
    Panel()->Portrait->SetSprite(part.Sprite);
    Panel()->CharacterName->SetText(part.CharacterName);
}

// A character a frame.
Task<> DialoguePanelPresenter::Type(std::string text, CancellationToken token) {
    const Ref<Text> speech = Panel()->Speech;
    speech->SetText(std::move(text));
    speech->SetVisibleCharacters(0);
    for (int count = 1; count <= speech->CharacterCount(); ++count) {
        co_await NextFrame(token);
        speech->SetVisibleCharacters(count);
    }
}

}
