#include "features/globalevents/RunRecord.hpp"

namespace Features::GlobalEvents {

engine::Task<> RunRecordBase::TeachAgain(std::vector<Presentation::StageId> tutorials) {
    for (const Presentation::StageId tutorial : tutorials)
        co_await _tutorialService->DecompleteTutorial(tutorial);
}

}
