#include "features/competitions/league/HunterLeagueShopItemView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Competitions {

using namespace engine;

void HunterLeagueShopItemView::Show(const HunterLeagueRuntimeShopData& offer, bool canBuy) {
    Holder().SetActive(!offer.IsClaimed);
    ClaimButton->SetInteractable(canBuy);
    const bool couldBuy = std::exchange(_canBuy, canBuy);
    const auto* earlier = std::exchange(_shown, &offer);
    if (earlier == &offer) {
        if (canBuy && !couldBuy)
            PunchScale(ClaimButton->GetTransform(), Vector3::All(0.15f), 0.4, 4).LinkTo(Holder());
        return;
    }
    _priceText->SetText(Foundation::TextToLettersConverter::FormatWithSpace(offer.ShopData.Price));
    for (const auto& view : _rewardRoot->Children())
        view->Destroy();
    if (offer.Reward)
        _rewardsViewFactory->Spawn(offer.Reward, *_rewardRoot, "HunterLeague_Shop");
    if (earlier)
        ScaleTo(GetTransform(), 1, 0.25).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack).LinkTo(Holder());
}

}
