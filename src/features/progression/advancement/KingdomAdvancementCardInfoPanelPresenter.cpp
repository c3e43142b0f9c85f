#include "features/progression/advancement/KingdomAdvancementCardInfoPanelPresenter.hpp"

#include <algorithm>

namespace Features::Progression {

using namespace engine;

Task<> KingdomAdvancementCardInfoPanelPresenter::Initialize() {
    Panel()->Card->Resolve(_advancementCardType);
    Panel()->Title->SetText(_dataService->KingdomAdvancementCards(_advancementCardType).front()->Name);
    ShowNextLevel();
    return {};
}

void KingdomAdvancementCardInfoPanelPresenter::ShowNextLevel() {
    const auto& cards = _dataService->KingdomAdvancementCards(_advancementCardType);
    const std::int64_t crowns = _wallet->Crown.Balance;
    const auto next =
        std::ranges::find_if(cards, [crowns](const SharedCard& card) { return card->Goal > crowns; });
    const bool isGrowing = next != cards.begin() && next != cards.end();
    Panel()->NextLevel->Holder().SetActive(isGrowing);
    if (isGrowing)
        Panel()->NextLevel->UpdateView(**next, (*next)->Goal);
}

Task<> KingdomAdvancementCardInfoPanelPresenter::OnClosed() {
    _advancementCardType = KingdomAdvancementCardType::None;
    return PanelPresenter::OnClosed();
}

}
