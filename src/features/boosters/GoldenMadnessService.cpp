#include "features/boosters/GoldenMadnessService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/panel/BlackJackRulesPanelPresenter.hpp"

namespace Features::Boosters {

using BlackJack::BlackJackRulesPanelPresenter;
using Global::PanelName;

void GoldenMadnessService::Begin(const Rewards::BoosterReward& reward) {
    _settingsData = _boosterDataLoader->TypeOf<GoldenMadnessSettingsContainer>(BoosterType::GoldenMadness,
                                                                               reward.BoosterTypeName);
    Container().BindInstance(_settingsData); // for the panel
    auto& look = Table().Resolve<BlackJack::IDeckViewService>()->Look();
    _usualDeck = look.Value();
    look.SetValue(_goldenMadnessConfig->Deck);
    _panelOpened = _panelService->PanelOpened().Subscribe([this](PanelName panelName) {
        if (panelName == PanelName::BlackjackRulesPanel)
            ShowInRules();
    });
    if (_panelService->IsOpen(PanelName::BlackjackRulesPanel))
        ShowInRules();
}

void GoldenMadnessService::ShowInRules() {
    _panelService->GetPanelPresenter<BlackJackRulesPanelPresenter>(PanelName::BlackjackRulesPanel)
        .SetRulesSprite(_goldenMadnessConfig->BlackJackRulesIcon);
}

void GoldenMadnessService::End() {
    StopAutoRoll();
    _panelOpened = {};
    Table().Resolve<BlackJack::IDeckViewService>()->Look().SetValue(_usualDeck);
    _panelService->GetPanelPresenter<BlackJackRulesPanelPresenter>(PanelName::BlackjackRulesPanel)
        .ResetRulesSprite();
}

}
