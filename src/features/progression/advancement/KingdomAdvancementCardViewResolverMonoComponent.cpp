#include "features/progression/advancement/KingdomAdvancementCardViewResolverMonoComponent.hpp"

#include "features/progression/KingdomAdvancementTables.hpp"

#include <algorithm>

namespace Features::Progression {

void KingdomAdvancementCardViewResolverMonoComponent::Resolve(
    KingdomAdvancementCardType advancementCardType) {
    const auto& cards = _kingdomAdvancementDataService->KingdomAdvancementCards(advancementCardType);
    if (cards.empty())
        throw std::logic_error("there is no card for " + std::string(engine::NameOf(advancementCardType)));
    const auto next = std::ranges::find_if(cards.rbegin(), cards.rend(), [](const SharedCard& card) {
                          return card->IsClaimed;
                      }).base();
    const bool isGrowing = next != cards.begin() && next != cards.end();
    if (isGrowing)
        Show(_upgradableView, **std::prev(next), (*next)->Goal);
    else if (next == cards.end())
        Show(_receivedView, *cards.back(), cards.back()->Goal);
    else
        Show(_closedView, **next, (*next)->Goal);
    if (_nextLevel)
        _nextLevel->Holder().SetActive(isGrowing);
    if (_nextLevel && isGrowing)
        _nextLevel->UpdateView(**next, (*next)->Goal);
    if (_description)
        ShowDescription(advancementCardType);
}

void KingdomAdvancementCardViewResolverMonoComponent::Show(const View& view,
                                                           const KingdomAdvancementCardData& card,
                                                           int crowns) {
    for (const View& each : {_upgradableView, _receivedView, _closedView})
        each->Holder().SetActive(each == view);
    view->UpdateView(card, crowns);
}

void KingdomAdvancementCardViewResolverMonoComponent::ShowDescription(
    KingdomAdvancementCardType advancementCardType) {
    const auto* texts =
        _globalBalanceService->Get<KingdomAdvancementMainContainer>()->Get(advancementCardType);
    _description->SetText(texts ? texts->CardDescription : "");
}

}
