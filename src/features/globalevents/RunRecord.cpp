#include "features/globalevents/RunRecord.hpp"

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::MetaDataCreator;

Task<> RunRecordBase::Reset(RunReset reset) {
    for (const Presentation::StageId tutorial : reset.Tutorials)
        co_await _tutorialService->DecompleteTutorial(tutorial);
    if (*reset.Currency > 0)
        co_await reset.Currency->Set(0, MetaDataCreator::Create(reset.ResetReason));
    if (reset.StartAmount > 0)
        co_await reset.Currency->Add(reset.StartAmount,
                                     MetaDataCreator::Create(reset.StartReason, reset.StartAmount));
}

}
