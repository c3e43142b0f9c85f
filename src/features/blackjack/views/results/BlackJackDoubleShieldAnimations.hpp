/*
 * Declares the shield variant of the pair reward, together with the energy bonus. The card jump
 * and the panel fade go straight to the shared pair object; the reward and the bonus are built
 * here from the panel, the energy view and the UI root.
 */
#pragma once

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/blackjack/IShieldTargets.hpp"
#include "features/blackjack/views/landing/PumpsCounter.hpp"
#include "features/blackjack/views/results/BlackJackDoubleRewardAnimations.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Features::BlackJack {

// A pair that pays shields: they rise from the cards and fly to their places above the table.
class BlackJackDoubleShieldAnimations final : public engine::Object, public IBlackJackDoubleShieldAnimations {
public:
    engine::Task<> PlayDoubleCardsEvent(engine::CancellationToken token) override {
        return _pair->PlayDoubleCardsEvent(std::move(token));
    }
    engine::Task<> FadeBlackJackPanel(bool isActive, engine::CancellationToken token) override {
        return _pair->FadeBlackJackPanel(isActive, std::move(token));
    }
    // The task ends when the first shield lands, while others may still fly. Both sources are
    // completed even if there is no place for shields.
    engine::Task<> RewardAnimation(std::int64_t shieldsCount, bool isEnergyInsteadOfShields,
                                   engine::CancellationToken token, engine::CompletionSource<> firstPumpUtc,
                                   engine::CompletionSource<> finalPumpUtc) override;
    engine::Task<> PlayEnergyBonusAnimation(std::int64_t energyCount,
                                            engine::CancellationToken token) override;

private:
    // The limit each reward's counter starts with.
    static constexpr int RequiredPumps = 2;

    engine::Ref<IShieldTargets> FindShields() const;
    // Called at each landing; isRequired is true for the last shield, which pumps the icons
    // whatever the counter says.
    void ShieldsIconPumpAnimation(engine::Vector3 place, bool isRequired);
    void EnergyIconPumpAnimation() const;

    // Replaced at the start of each reward.
    PumpsCounter _pumpsCounter{RequiredPumps};
    engine::Inject<BlackJackDoubleRewardAnimations> _pair;
    engine::Inject<IEnergyViewService> _energyViewService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
};

}
