#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/widgets/FillBarHorizontal.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::BlackJack {

// The energy bar. Less energy shows at once, more is counted up with a flash.
class BlackJackEnergyViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override;

private:
    void ShowAtOnce();
    void SetText(std::int64_t energy);
    float FillFor(std::int64_t energy) const;
    void OnEnergyChanged(std::int64_t energy);
    void CountUpTo(std::int64_t energy);

    engine::Ref<engine::Text> _energyText;
    engine::Ref<engine::Image> _fillBarImage, _barLightEffectImage;
    engine::Ref<engine::SceneObject> _countdown;
    float _countTime = 0.5f; // seconds
    Ui::FillBarHorizontal _fillBarHorizontal;
    Ui::ProgressBarLightEffect _progressBarLightEffect;
    engine::Tween _count;
    std::int64_t _currentEnergy = 0;
    engine::Subscriptions _subscriptions;
    engine::Inject<IEnergyService> _energyService;
    engine::Inject<Rewards::Wallet> _wallet;
    BOOST_DESCRIBE_CLASS(BlackJackEnergyViewMonoComponent, (), (), (),
                         (_energyText, _fillBarImage, _barLightEffectImage, _countdown, _countTime))
};

}
