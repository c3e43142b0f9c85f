#include "engine/ui/Button.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "engine/ui/LastTap.hpp"

namespace engine {

bool IsInteractableIn(const SceneObject& object) {
    for (const SceneObject* above = &object; above; above = above->Parent())
        if (const auto* group = above->Get<CanvasGroup>()) {
            if (!group->Interactable)
                return false;
            if (group->IgnoresParentGroups)
                return true;
        }
    return true;
}

namespace {

// Until its tap is followed or another one takes its place.
Task<> StayPressed(Ref<Button> button) {
    const auto isWaiting = [button] { return button && LastTap::Current().KeepsWaiting(button->Holder()); };
    if (!isWaiting())
        co_return;
    button->OnPointerDown({});
    co_await While(isWaiting);
    if (button)
        button->OnPointerUp({});
}

}

void Button::SetInteractable(bool isInteractable) {
    _isInteractable = isInteractable;
    ShowState();
}

bool Button::IsRead() const {
    constexpr double secondsToRead = 0.6;
    return !_mustBeRead || FrameLoop::Current().RealTime() - _appearedAt >= secondsToRead;
}

void Button::OnEnabled() {
    _appearedAt = FrameLoop::Current().RealTime();
    ShowState();
}

void Button::Click() {
    const Ref<Button> button = this; // what it does may destroy it
    LastTap::Current().Replace(Holder());
    Clicked.Raise();
    StayPressed(button);
}

Task<> Button::WaitForClick(CancellationToken token) {
    token.ThrowIfCancelled();
    if (Pace::Current().IsInstant())
        co_return;
    const CompletionSource<> clicked;
    const Subscription subscription = Clicked.Subscribe([clicked] { clicked.Complete(); });
    const Subscription withoutPlayer =
        Pace::Current().TurnedInstant.Subscribe([clicked] { clicked.Complete(); });
    const auto cancelledWithButton = DestroyToken().OnCancelled([clicked] { clicked.Cancel(); });
    co_await clicked.Wait(token);
}

void Button::OnUpdate() {
    if (_couldBeTapped != CanBeTapped())
        ShowState();
}

void Button::OnPointerDown(const PointerEvent&) {
    _isPressed = CanBeTapped();
    ShowState();
}

void Button::OnPointerUp(const PointerEvent&) {
    _isPressed = false;
    ShowState();
}

void Button::OnPointerClick(const PointerEvent&) {
    if (CanBeTapped())
        OnTapped();
    else
        LastTap::Current().Replace(); // he doesn't want any more what he has tapped before
}

void Button::ShowState() {
    _couldBeTapped = CanBeTapped();
    Image* image = _image ? _image.Get() : Get<Image>();
    if (!image)
        return;
    if (!std::exchange(_isNormalKnown, true)) {
        _normalSprite = image->GetSprite();
        _normalColor = image->GetColor();
    }
    const bool isDisabled = !_isInteractable;
    const SpriteHandle& sprite = isDisabled ? _disabledSprite : _isPressed ? _pressedSprite : _normalSprite;
    const auto& color = isDisabled   ? _disabledColor
                        : _isPressed ? _pressedColor
                                     : std::optional(_normalColor);
    if (_pressedSprite || _disabledSprite)
        image->SetSprite(sprite ? sprite : _normalSprite);
    if (_pressedColor || _disabledColor)
        image->SetColor(color.value_or(_normalColor));
}

}
