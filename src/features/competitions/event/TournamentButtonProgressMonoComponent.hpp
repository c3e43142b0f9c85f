#pragma once

#include "engine/templates/Templates.hpp"
#include "features/competitions/tournament/ProgressTrack.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Competitions {

// Comes out of the button after a gain, with the bar of points.
class TournamentButtonProgressMonoComponent final : public engine::Component {
public:
    engine::Task<> UpdateProgressBar(ProgressPicture before, std::vector<ProgressStep> steps,
                                     engine::CancellationToken token);

private:
    engine::TemplateHandle _progressBar;
    engine::Inject<Ui::IPanelService> _panelService;

    BOOST_DESCRIBE_CLASS(TournamentButtonProgressMonoComponent, (), (), (), (_progressBar))
};

}
