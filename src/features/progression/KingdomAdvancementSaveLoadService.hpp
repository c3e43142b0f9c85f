/*
 * Describes what is saved of the cards: the lists by type, the flag of the panel and the count of
 * resets. The cards are shared pointers, so a copy of this data still points to the same cards.
 */
#pragma once

#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IKingdomAdvancementSaveLoadService.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

#include <map>

namespace Features::Progression {

struct KingdomAdvancementStorageData {
    std::map<KingdomAdvancementCardType, std::vector<SharedCard>> KingdomAdvancementCards;
    bool IsFirstOpen = false;
    int CountResets = 0;
};
BOOST_DESCRIBE_STRUCT(KingdomAdvancementStorageData, (), (KingdomAdvancementCards, IsFirstOpen, CountResets))

class KingdomAdvancementSaveLoadService final
    : public SaveSystem::SaveLoadServiceBase<KingdomAdvancementStorageData>,
      public IKingdomAdvancementSaveLoadService {
public:
    KingdomAdvancementSaveLoadService() : SaveLoadServiceBase("PlayerSaveData", "KingdomAdvancement") {}
};

}
