#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/drawing/WorldText.hpp"
#include "features/blackjack/IShieldTargets.hpp"

namespace Features::BlackJack {

// Lets the won shields float up and fly to the empty places above the table.
class BlackJackDoubleShieldAnimationMonoComponent final : public engine::Component {
public:
    // What the flight sets off on its way.
    struct Landing {
        // For each shield that arrives.
        std::function<void(engine::Vector3 place, bool isLast)> PumpIcons;
        engine::CompletionSource<> FirstPump, FinalPump;
    };

    engine::Task<> PlayFloatingShieldsAnimation(engine::CancellationToken token);
    engine::Task<> PrepareAndPlayFlyingShieldsAnimation(std::int64_t numbersCount, IShieldTargets& shields,
                                                        engine::CancellationToken token, Landing landing);

private:
    void PlayAdditiveShieldsFly(IShieldTargets& shields, const engine::CancellationToken& token,
                                int effectsCount, const Landing& landing);
    engine::Task<> PlayMainShieldFly(engine::Vector3 target, engine::CancellationToken token,
                                     double finalDelay, Landing landing);

    engine::Ref<engine::Transform> _mainShieldTransform, _mainFloatingRoot, _textFloatingRoot;
    // The first one is never used: the main shield stands for it.
    std::vector<engine::Ref<engine::SpriteRenderer>> _additiveShieldSpriteRenderers;
    engine::Ref<engine::WorldText> _countText;
    BOOST_DESCRIBE_CLASS(BlackJackDoubleShieldAnimationMonoComponent, (), (), (),
                         (_mainShieldTransform, _mainFloatingRoot, _textFloatingRoot,
                          _additiveShieldSpriteRenderers, _countText))
};

}
