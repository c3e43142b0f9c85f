#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::Competitions {

// How a tournament is dressed.
struct TournamentVisualConfig {
    static constexpr const char* FileName = "competitions/Tournament";

    engine::TemplateHandle OpenWindowButton;
    Ui::PanelData Panel;
    engine::TemplateHandle EndPanel;
    engine::TemplateHandle RewardsTitle;
    engine::TemplateHandle FlyingPoints;

    // A row of the calendar may name another file in its context.
    static engine::Config<TournamentVisualConfig> Of(const std::string& context) {
        return context.empty() ? engine::Config<TournamentVisualConfig>()
                               : engine::Config<TournamentVisualConfig>(context);
    }
};
BOOST_DESCRIBE_STRUCT(TournamentVisualConfig, (),
                      (OpenWindowButton, Panel, EndPanel, RewardsTitle, FlyingPoints))

}
