#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/competitions/tournament/TournamentTables.hpp"

namespace Features::Competitions {

// The rules: a line for each mode that brings points.
class InfoPanelShower final : public engine::Component {
public:
    void Initialize(const TournamentTypeSettings& settings);
    void ActivatePanel(bool state) { _panel->SetActive(state); }

private:
    engine::Ref<engine::SceneObject> _panel;
    engine::Ref<engine::Button> _infoOpenButton, _infoCloseButton;
    std::vector<engine::Ref<engine::Text>> _scores; // of the hunt, the robbery and the attack
    engine::Subscriptions _subscriptions;

    BOOST_DESCRIBE_CLASS(InfoPanelShower, (), (), (), (_panel, _infoOpenButton, _infoCloseButton, _scores))
};

}
