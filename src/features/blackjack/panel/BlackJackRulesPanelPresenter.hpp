#pragma once

#include "features/blackjack/IBlackJackRulesService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/panel/BlackJackRulesPanel.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::BlackJack {

class BlackJackRulesPanelPresenter final : public Ui::PanelPresenter<BlackJackRulesPanel> {
public:
    engine::Task<> Initialize() override;
    // While a booster pays more.
    void SetRulesSprite(const engine::SpriteHandle& sprite);
    void ResetRulesSprite();

private:
    void ShowCoins();

    engine::Inject<IBlackJackRulesService> _rulesService;
    engine::Inject<Progression::IKingdomAdvancementContentOpener> _contentOpener;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<MultiplierUIPanelConfiguration> _multiplierLook;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
