#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Text.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Names the outcome chain that decides the hands now.
class ChainLabel final : public engine::Component {
public:
    void OnUpdate() override;

private:
    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;

    BOOST_DESCRIBE_CLASS(ChainLabel, (), (), (), (_text))
};

// Puts onto the table's screen what only testers see.
class DebugLabels final : public engine::Component {
public:
    void OnStarted() override;

private:
    void Label(Global::PanelName panelName);

    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Subscriptions _subscriptions;
};

}
