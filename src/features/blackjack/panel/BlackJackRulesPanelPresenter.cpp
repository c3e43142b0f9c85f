#include "features/blackjack/panel/BlackJackRulesPanelPresenter.hpp"

#include "features/blackjack/panel/BlackJackRulesBetView.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <fmt/core.h>

namespace Features::BlackJack {

using namespace engine;
using Progression::KingdomAdvancementCardType;

Task<> BlackJackRulesPanelPresenter::Initialize() {
    Panel()->BetsTitle->SetActive(_contentOpener->IsContentOpened(KingdomAdvancementCardType::Bet));
    ShowCoins();
    const bool isMaxBet = _nextDeckStorage->NeedToShowMaxBetView();
    const Color color = _multiplierLook->ColorOf(isMaxBet);
    Panel()->ResolveMonoComponent<BlackJackRulesBetView>()->Initialize(
        fmt::format("x{}", _deckLevelsService->GetMultiplier()), color, color,
        _multiplierLook->SpriteOf(isMaxBet));
    return {};
}

void BlackJackRulesPanelPresenter::ShowCoins() {
    for (const auto& view : Panel()->RuleViews)
        view->Initialize(
            Foundation::TextToLettersConverter::FormatValue(_rulesService->GetReward(view->ScoreCount())));
}

void BlackJackRulesPanelPresenter::SetRulesSprite(const SpriteHandle& sprite) {
    ShowCoins();
    for (const auto& view : Panel()->RuleViews)
        view->SetSprite(sprite);
}

void BlackJackRulesPanelPresenter::ResetRulesSprite() {
    if (!Panel())
        return;
    ShowCoins();
    for (const auto& view : Panel()->RuleViews)
        view->ResetSprite();
}

}
