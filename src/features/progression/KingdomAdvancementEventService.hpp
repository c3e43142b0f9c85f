/*
 * Passes a claimed card on to the subscribers. They get a reference to the caller's card, so one
 * who needs it as it was must copy it, as the list of unseen cards does.
 */
#pragma once

#include "engine/base/Object.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"

namespace Features::Progression {

class KingdomAdvancementEventService final : public engine::Object, public IKingdomAdvancementEventService {
public:
    engine::Event<const KingdomAdvancementCardData&>& OnCardClaimed() override { return _cardClaimed; }
    void CallOnClaimCard(const KingdomAdvancementCardData& cardData) override {
        _cardClaimed.Raise(cardData);
    }

private:
    engine::Event<const KingdomAdvancementCardData&> _cardClaimed;
};

}
