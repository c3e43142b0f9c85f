#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::MiniSlot {

// The large button. It stays down as long as the machine spins, dark unless a tap ends that, is grey while
// nothing pays a spin, and another one in the bonus game.
class MiniSlotSpinButtonViewMonoComponent final : public engine::Component,
                                                  public engine::IPointerDownHandler,
                                                  public engine::IPointerUpHandler {
public:
    void ChangeViewSpinButton(bool isAutoSpin, bool isBonusGame);
    void SetReady(bool isReady, bool isPaid);
    bool IsReady() const { return _isReady; }

    void OnPointerDown(const engine::PointerEvent&) override { SetDown(true); }
    void OnPointerUp(const engine::PointerEvent&) override { SetDown(false); }

private:
    void SetDown(bool isDown);

    engine::Ref<engine::Image> _spinButtonImage;
    engine::Ref<engine::Transform> _caption;
    engine::Ref<engine::Text> _spinText, _autoSpinText;
    engine::SpriteHandle _up, _down, _bonusUp, _bonusDown;
    engine::Color _outline, _bonusOutline, _greyOutline;
    bool _isAutoSpin = false, _isBonusGame = false, _isReady = false, _isPaid = true;
    BOOST_DESCRIBE_CLASS(MiniSlotSpinButtonViewMonoComponent, (), (), (),
                         (_spinButtonImage, _caption, _spinText, _autoSpinText, _up, _down, _bonusUp,
                          _bonusDown, _outline, _bonusOutline, _greyOutline))
};

}
