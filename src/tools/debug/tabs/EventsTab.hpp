#pragma once

#include "engine/config/Config.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "tools/debug/DebugSection.hpp"
#include "tools/debug/tabs/LiveGame.hpp"

namespace Tools {

// Timed content that testers can switch on, whatever the calendar has.
struct DebugEvent {
    std::string Title;
    Features::GlobalEvents::ContentType GameContentType{};
    std::string GameContentID;
    std::string Context;
};
BOOST_DESCRIBE_STRUCT(DebugEvent, (), (Title, GameContentType, GameContentID, Context))

struct DebugEventsConfig {
    static constexpr const char* FileName = "tools/DebugEvents";
    std::vector<DebugEvent> Events;
};
BOOST_DESCRIBE_STRUCT(DebugEventsConfig, (), (Events))

class EventsTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Runs(), Tournament(), EventBar(), Prizes()}; }

private:
    using ContentType = Features::GlobalEvents::ContentType;

    DebugSection Runs();
    DebugSection Tournament();
    DebugSection EventBar();
    DebugSection Prizes();
    engine::Ref<Features::GlobalEvents::GameContentEntity> Live(ContentType kind) const {
        return LiveRun(*_events, kind);
    }
    engine::Task<> Switch(DebugEvent event);
    engine::Task<> AddStars(int count);
    engine::Task<> FinishTournament();
    engine::Task<> AddHearts(int count);
    engine::Task<> ResetHearts();
    engine::Task<> WinKingdomBoom();

    engine::Config<DebugEventsConfig> _config;
    engine::Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _events;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
