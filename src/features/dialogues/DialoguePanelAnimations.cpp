#include "features/dialogues/DialoguePanelAnimations.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Dialogues {

using namespace engine;

float DialoguePanelAnimations::StartX() const {
    return GetRect().Size().x / 2 + _characterIcon->GetRect().Size().x / 2;
}

Task<> DialoguePanelAnimations::Show() {
    ForceShow();
    const CancellationToken token = GetToken();
    RectTransform& portrait = _characterIcon->GetRect();
    RectTransform& box = _dialogueBackground->GetRect();
    const Vector2 size = box.SizeDelta();
    Sequence show;
    show.Append(MoveAnchoredXTo(portrait, portrait.AnchoredPosition().x, 0.3)
                    .SetFrom(StartX())
                    .SetEase(Ease::OutBack))
        .Join(FadeTo(*_characterIcon, 1, 0.2).SetFrom(0))
        .Join(ResizeTo(box, size, 0.35).SetFrom({300, size.y}))
        .Join(ScaleTo(*_characterNameObject, 1, 0.2).SetFrom(Vector3()).SetEase(Ease::OutBack).SetDelay(0.25))
        .Join(FadeTo(*_background, _background->Alpha(), 0.25).SetFrom(0))
        .SetId("Dialogue scenario show")
        .LinkTo(Holder());
    co_await show.Wait(token);
}

Task<> DialoguePanelAnimations::Hide() {
    const CancellationToken token = GetToken();
    RectTransform& box = _dialogueBackground->GetRect();
    Sequence hide;
    hide.Append(FadeTo(*_characterIcon, 0, 0.2))
        .Join(MoveAnchoredXTo(_characterIcon->GetRect(), StartX(), 0.25))
        .Join(MoveAnchoredYTo(box, -box.Size().y, 0.2))
        .Join(FadeTo(*_background, 0, 0.2))
        .Join(FadeTo(*_dialogueGroup, 0, 0.2))
        .SetId("Dialogue scenario hide")
        .LinkTo(Holder());
    co_await hide.Wait(token);
}

}
