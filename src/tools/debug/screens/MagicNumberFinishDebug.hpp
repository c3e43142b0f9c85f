#pragma once

#include "engine/ui/Button.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Fills the bar of the event, which pays its gift.
class MagicNumberFinishDebug final : public engine::Component {
public:
    void OnCreated() override {
        _tap = _debugButton->Clicked.Subscribe([this] { CompleteDebug(); });
    }

private:
    engine::Task<> CompleteDebug();

    engine::Ref<engine::Button> _debugButton;
    engine::Subscription _tap;
    engine::Inject<Features::GlobalEvents::GameContentEntity> _run;
    engine::Inject<Ui::IPanelService> _panelService;

    BOOST_DESCRIBE_CLASS(MagicNumberFinishDebug, (), (), (), (_debugButton))
};

}
