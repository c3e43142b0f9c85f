#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/autobattle/event/ToolTipAutoBattle.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::AutoBattle {

class ToolTipAutoBattleShower final : public engine::Component {
public:
    void OnEnabled() override {
        _taps = _foldButton->Clicked.Subscribe([this] { ShowToolTip(); });
    }
    void OnDisabled() override { _taps = {}; }

private:
    engine::Task<> ShowToolTip() {
        if (co_await _tapGuard->LetsPanelsOpen() && _toolTipAutoBattle)
            _toolTipAutoBattle->Show();
    }

    engine::Ref<ToolTipAutoBattle> _toolTipAutoBattle;
    engine::Ref<engine::Button> _foldButton;
    engine::Subscription _taps;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
    BOOST_DESCRIBE_CLASS(ToolTipAutoBattleShower, (), (), (), (_toolTipAutoBattle, _foldButton))
};

}
