#pragma once

#include "engine/base/Event.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "engine/ui/Canvas.hpp"
#include "engine/ui/Pointer.hpp"

namespace engine {

// Whether a tap on this object counts: every canvas group around it lets it.
bool IsInteractableIn(const SceneObject& object);

// Something that can be tapped. It shows itself pressed and disabled by other pictures or by tints, whichever
// are set.
class Button : public Component,
               public IPointerDownHandler,
               public IPointerUpHandler,
               public IPointerClickHandler {
public:
    Event<> Clicked;

    void SetInteractable(bool isInteractable);
    bool CanBeTapped() const { return _isInteractable && IsRunning() && IsInteractableIn(Holder()); }
    // One that pays, chooses or ends something for good takes no tap before the player can have read it.
    bool MustBeRead() const { return _mustBeRead; }
    void SetMustBeRead(bool mustBeRead) { _mustBeRead = mustBeRead; }
    bool IsRead() const;
    double AppearedAt() const { return _appearedAt; } // in real time
    // As if it had been tapped, whatever its state.
    void Click();
    // The next tap after this call. Nobody taps while the pace is instant, so it ends at once then.
    Task<> WaitForClick(CancellationToken token);

    void OnEnabled() override;
    void OnDisabled() override { _isPressed = false; }
    void OnUpdate() override;
    void OnPointerDown(const PointerEvent& event) override;
    void OnPointerUp(const PointerEvent& event) override;
    void OnPointerClick(const PointerEvent& event) override;

protected:
    virtual void OnTapped() { Click(); }

private:
    void ShowState();

    Ref<Image> _image; // whose picture changes; its own when none is named
    SpriteHandle _normalSprite, _pressedSprite, _disabledSprite;
    std::optional<Color> _pressedColor, _disabledColor;
    bool _isInteractable = true;
    bool _mustBeRead = false;
    double _appearedAt = 0;
    bool _isPressed = false;
    bool _couldBeTapped = true;
    Color _normalColor;
    bool _isNormalKnown = false;

    BOOST_DESCRIBE_CLASS(Button, (), (), (),
                         (_image, _pressedSprite, _disabledSprite, _pressedColor, _disabledColor,
                          _isInteractable, _mustBeRead))
};

}
