#include "features/blackjack/panel/BlackJackRulesPanel.hpp"

#include "foundation/text/TextToLettersConverter.hpp"

#include <fmt/core.h>

namespace Features::BlackJack {

using namespace engine;
using Progression::KingdomAdvancementCardType;

void BlackJackRulesRewardView::SetSprite(SpriteHandle sprite) {
    if (!_cachedSprite)
        _cachedSprite = _cardIcon->GetSprite();
    _cardIcon->SetSprite(std::move(sprite));
}

void BlackJackRulesRewardView::ResetSprite() {
    if (_cachedSprite)
        _cardIcon->SetSprite(std::exchange(_cachedSprite, nullptr));
}

void BlackJackRulesBetView::Initialize(std::string multiplierText, Color outlineColor, Color underlayColor,
                                       SpriteHandle panelImageSprite) {
    _multiplierText->SetText(std::move(multiplierText));
    _multiplierText->SetOutlineColor(outlineColor);
    _multiplierText->SetShadowColor(underlayColor);
    _panelImage->SetSprite(std::move(panelImageSprite));
}

Task<> BlackJackRulesPanelPresenter::Initialize() {
    Panel()->BetsTitle->SetActive(_contentOpener->IsContentOpened(KingdomAdvancementCardType::Bet));
    for (const auto& view : Panel()->RuleViews)
        view->Initialize(
            Foundation::TextToLettersConverter::FormatValue(_rulesService->GetReward(view->ScoreCount())));
    const bool isMaxBet = _nextDeckStorage->NeedToShowMaxBetView();
    const Color color = _multiplierLook->ColorOf(isMaxBet);
    Panel()->ResolveMonoComponent<BlackJackRulesBetView>()->Initialize(
        fmt::format("x{}", _deckLevelsService->GetMultiplier()), color, color,
        _multiplierLook->SpriteOf(isMaxBet));
    return {};
}

void BlackJackRulesPanelPresenter::SetRulesSprite(const SpriteHandle& sprite) {
    for (const auto& view : Panel()->RuleViews)
        view->SetSprite(sprite);
}

void BlackJackRulesPanelPresenter::ResetRulesSprite() {
    if (!Panel())
        return;
    for (const auto& view : Panel()->RuleViews)
        view->ResetSprite();
}

}
