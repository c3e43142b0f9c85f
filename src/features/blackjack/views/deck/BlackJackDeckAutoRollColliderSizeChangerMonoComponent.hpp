#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/ui/TapArea.hpp"
#include "features/blackjack/IAutoRollService.hpp"

namespace Features::BlackJack {

// While the deck deals by itself, a tap beside it stops it too.
class BlackJackDeckAutoRollColliderSizeChangerMonoComponent final : public engine::Component {
public:
    void OnCreated() override { _defaultColliderSize = _collider->Size; }
    void OnStarted() override {
        _autoRollChange = _autoRollService->AutoRollEnabled().OnValueChanged(
            [this](const bool& isOn) { _collider->Size = isOn ? _maxColliderSize : _defaultColliderSize; });
    }

private:
    engine::Ref<engine::TapArea> _collider;
    engine::Vector2 _maxColliderSize{50, 50};
    engine::Vector2 _defaultColliderSize;
    engine::Subscription _autoRollChange;
    engine::Inject<IAutoRollService> _autoRollService;
    BOOST_DESCRIBE_CLASS(BlackJackDeckAutoRollColliderSizeChangerMonoComponent, (), (), (),
                         (_collider, _maxColliderSize))
};

}
