/*
 * Reports a tutorial stage by its name, which needs the full definition of StageId.
 */
#include "boot/analytics/AnalyticService.hpp"

#include "presentation/tutorial/TutorialStage.hpp"

namespace Boot {

void AnalyticService::TrackTutorialStep(Presentation::StageId stageId) {
    _publisherSdk->TrackTutorialStep(engine::NameOf(stageId), "");
}

}
