#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/ui/Canvas.hpp"
#include "engine/ui/ClipMask.hpp"
#include "engine/ui/ScrollView.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "ui/menu/GameContentButtonsSortingMonoComponent.hpp"

namespace Features::BlackJack {

// Lets a column of buttons scroll while it holds more than fit, and brings the button into view that a reward
// flies to.
class BlackJackScrollActivator final : public engine::Component, public Presentation::IEventButtonsScroll {
public:
    void OnStarted() override;
    // It follows by itself when a button comes or goes.
    void OnLateUpdate() override;
    // At once.
    void ForceSetupState();

    engine::Task<std::shared_ptr<void>> DisableScroll(GlobalEvents::ContentType contentType,
                                                      engine::CancellationToken token) override;
    engine::Task<> ResetScroll(GlobalEvents::ContentType contentType, engine::CancellationToken token);
    engine::Task<> MoveScroll(float target, engine::CancellationToken token);

    // Where the column has to be scrolled so that a button is seen with a neighbour beyond it, when so many
    // are seen at once. All positions run from 0 at the bottom to 1 at the top.
    static float ScrollTarget(float position, int index, int count, int seen);

private:
    bool HasTooMany() const;
    std::vector<engine::Transform*> Buttons() const;
    void ShowScrolling(bool isOn, float seconds);
    void EnableScroll();
    void UpdateButtonsScale();

    engine::Ref<engine::ScrollView> _scrollRect;
    engine::Ref<engine::Image> _scrollImage;
    engine::Ref<Ui::GameContentButtonsSortingMonoComponent> _buttons;
    // The buttons stand in them, from the uppermost on.
    std::vector<engine::Ref<engine::RectTransform>> _groups;
    int _buttonsOnScreen = 6;
    bool _takesFlights = true;
    engine::Ref<engine::ClipMask> _softMask;
    engine::Ref<engine::Image> _upArrow, _downArrow;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    bool _isScrolling = true;

    BOOST_DESCRIBE_CLASS(BlackJackScrollActivator, (), (), (),
                         (_scrollRect, _scrollImage, _buttons, _groups, _buttonsOnScreen, _takesFlights,
                          _softMask, _upArrow, _downArrow))
};

}
