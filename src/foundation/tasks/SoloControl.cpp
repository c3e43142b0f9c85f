/*
 * Holds a turn: construction marks the thread busy, destruction passes it on unless moved from.
 */
#include "foundation/tasks/SoloControl.hpp"

#include "foundation/tasks/SoloThread.hpp"

namespace Foundation {

using namespace engine;

SoloControl::SoloControl(SoloThread& soloThread) : _soloThread(&soloThread) { soloThread.SetBusy(); }

SoloControl::~SoloControl() {
    if (_soloThread)
        _soloThread->SetPending();
}

}
