#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "ui/panels/IPanelService.hpp"

#include <map>

namespace Tools {

// What testers see in the game's own windows.
struct DebugViewsConfig {
    static constexpr const char* FileName = "tools/DebugViews";
    std::map<Global::PanelName, engine::TemplateHandle> Views;
};
BOOST_DESCRIBE_STRUCT(DebugViewsConfig, (), (Views))

// Puts it there, so that no window needs to know of it.
class DebugViews final : public engine::Component {
public:
    void OnStarted() override;

private:
    void AddTo(Global::PanelName panelName);

    engine::Config<DebugViewsConfig> _config;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Subscriptions _subscriptions;
};

}
