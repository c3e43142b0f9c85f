#include "tools/debug/tabs/AllTabs.hpp"

#include "tools/debug/tabs/AlbumTab.hpp"
#include "tools/debug/tabs/EventsTab.hpp"
#include "tools/debug/tabs/MapTab.hpp"
#include "tools/debug/tabs/RewardsTab.hpp"
#include "tools/debug/tabs/StartTab.hpp"
#include "tools/debug/tabs/WalletTab.hpp"

namespace Tools {

std::vector<NamedDebugTab> AllTabs(engine::Scope& scope) {
    return {{"Wallet", scope.Create<WalletTab>()}, {"Map", scope.Create<MapTab>()},
            {"Events", scope.Create<EventsTab>()}, {"Rewards", scope.Create<RewardsTab>()},
            {"Album", scope.Create<AlbumTab>()},   {"Start", scope.Create<StartTab>()}};
}

}
