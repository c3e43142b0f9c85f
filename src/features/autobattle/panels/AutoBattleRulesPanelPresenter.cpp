#include "features/autobattle/panels/AutoBattleRulesPanelPresenter.hpp"

#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleRulesPanelPresenter::Initialize() {
    for (const auto& [type, text] : Panel()->RuleViews)
        text->SetText(ValueOf(type));
    Panel()->MultiplierText->SetText("x" + std::to_string(_multiplySpinService->CurrentValue()));
    Panel()->Bet->SetSprite(_multiplySpinService->IsMaxLevel() ? Panel()->MaxIcon : Panel()->DefaultIcon);
    return {};
}

std::string AutoBattleRulesPanelPresenter::ValueOf(AutoBattleRulesViewType type) const {
    constexpr int kinds = 3; // of cards; the combinations follow in the same order
    const int number = int(type) % kinds;
    const bool isCombination = int(type) >= kinds;
    const int value = isCombination ? _config->ValueOf(CombinationAttackCardsType(number))
                                    : _config->ValueOf(AutoBattleCardType(number));
    const int bet = _multiplySpinService->CurrentValue();
    return number == int(AutoBattleCardType::Coin)
               ? Foundation::TextToLettersConverter::FormatValue(_calculator->Coins(value, bet))
               : "-" + std::to_string(std::int64_t(value) * bet);
}

}
