#include "tools/debug/screens/MagicNumberFinishDebug.hpp"

#include "tools/debug/tabs/LiveGame.hpp"

namespace Tools {

using namespace engine;

Task<> MagicNumberFinishDebug::CompleteDebug() {
    const Ref<Features::GlobalEvents::GameContentEntity> run(&*_run);
    // It opens again when the bar is full.
    co_await _panelService->HidePanelForce(Global::PanelName::MagicNumberEventPanel);
    co_await AddMagicPoints(run, INT32_MAX);
}

}
