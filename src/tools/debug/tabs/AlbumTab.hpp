#pragma once

#include "features/collections/CollectableService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "tools/debug/DebugSection.hpp"
#include "tools/debug/tabs/LiveGame.hpp"

namespace Tools {

// The cards of the running collection; nothing while none runs.
class AlbumTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override;

private:
    using RuntimeData = Features::Collections::CollectableRuntimeDataService;

    engine::Ref<Features::GlobalEvents::GameContentEntity> Album() const {
        return LiveRun(*_events, Features::GlobalEvents::ContentType::Collectable);
    }
    DebugSection Set(RuntimeData& album, int set);
    // Another copy, when the player has the card.
    engine::Task<> Take(int set, std::size_t card);
    // Those that are missing, in one set or in all.
    engine::Task<> TakeAll(std::optional<int> set);
    engine::Task<> Settle(RuntimeData& album);

    engine::Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _events;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
