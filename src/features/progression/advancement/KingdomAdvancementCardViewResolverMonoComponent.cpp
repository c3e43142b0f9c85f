#include "features/progression/advancement/KingdomAdvancementCardViewResolverMonoComponent.hpp"

#include "features/progression/KingdomAdvancementTables.hpp"

#include <algorithm>

namespace Features::Progression {

void KingdomAdvancementCardViewResolverMonoComponent::Resolve(
    KingdomAdvancementCardType advancementCardType) {
    const auto& cards = _kingdomAdvancementDataService->KingdomAdvancementCards(advancementCardType);
    const std::int64_t crowns = _wallet->Crown.Balance;
    const auto next =
        std::ranges::find_if(cards, [crowns](const SharedCard& card) { return card->Goal > crowns; });
    const auto show = [this](auto& shown, const KingdomAdvancementCardData& card, int goal) {
        for (const auto& view : {_upgradableView, _receivedView, _closedView})
            view->Holder().SetActive(view == shown);
        shown->UpdateView(card, goal);
    };
    if (next == cards.end())
        show(_receivedView, *cards.back(), cards.back()->Goal);
    else if (next == cards.begin())
        show(_closedView, **next, (*next)->Goal);
    else
        show(_upgradableView, **std::prev(next), (*next)->Goal);
    if (!_description)
        return;
    const auto* texts =
        _globalBalanceService->Get<KingdomAdvancementMainContainer>()->Get(advancementCardType);
    _description->SetText(texts ? texts->CardDescription : "");
}

}
