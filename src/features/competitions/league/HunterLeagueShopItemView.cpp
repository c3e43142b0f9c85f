/*
 * Shows one offer with its prize and price, and keeps its button in step with whether the player
 * can pay. Initialize sets the first state without the punch; SetCanBuy reacts only to a change.
 */
#include "features/competitions/league/HunterLeagueShopItemView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Competitions {

using namespace engine;

void HunterLeagueShopItemView::Initialize(const HunterLeagueRuntimeShopData& offer, bool canBuy) {
    _canBuy = canBuy;
    ClaimButton->SetInteractable(canBuy);
    _priceText->SetText(Foundation::TextToLettersConverter::FormatWithSpace(offer.ShopData.Price));
    if (offer.Reward)
        _rewardsViewFactory->Spawn(offer.Reward, *_rewardRoot, "HunterLeague_Shop");
    ScaleTo(GetTransform(), 1, 0.25).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack).LinkTo(Holder());
}

void HunterLeagueShopItemView::SetCanBuy(bool canBuy) {
    // The new state is stored and compared with the old in one step, so repeated updates don't
    // punch the button again.
    if (std::exchange(_canBuy, canBuy) == canBuy)
        return;
    ClaimButton->SetInteractable(canBuy);
    if (canBuy)
        PunchScale(ClaimButton->GetTransform(), Vector3::All(0.15f), 0.4, 4).LinkTo(Holder());
}

}
