#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Text.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Plinko {

// Takes the place of the prizes when all are won, and says what the balls that are left bring.
class PlinkoAllWonView final : public engine::Component {
public:
    // For who would drop another ball.
    void Jump();

    void OnEnabled() override;
    void OnDisabled() override { _balls = {}; }

private:
    void ShowWorth(std::int64_t balls);

    engine::Ref<engine::Text> _worth;
    engine::Subscription _balls;
    engine::Tween _jump;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::IEqualityService> _equalityService;
    BOOST_DESCRIBE_CLASS(PlinkoAllWonView, (), (), (), (_worth))
};

}
