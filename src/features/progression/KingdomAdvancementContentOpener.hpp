/*
 * Tells whether a feature is open: it is once one of its cards is claimed, and lost crowns don't
 * close it, since claims outlast them. A feature without cards stays closed. A reset closes it
 * until a new claim.
 */
#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"

#include <algorithm>

namespace Features::Progression {

class KingdomAdvancementContentOpener final : public engine::Object, public IKingdomAdvancementContentOpener {
public:
    bool IsContentOpened(KingdomAdvancementCardType kingdomAdvancementCardType) const override {
        return std::ranges::any_of(_dataService->KingdomAdvancementCards(kingdomAdvancementCardType),
                                   [](const SharedCard& card) { return card->IsClaimed; });
    }

private:
    engine::Inject<IKingdomAdvancementDataService> _dataService;
};

}
