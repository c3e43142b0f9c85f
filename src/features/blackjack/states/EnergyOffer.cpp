#include "features/blackjack/states/EnergyOffer.hpp"

#include <algorithm>
#include <fmt/format.h>

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using Global::PanelName;

Task<> EnergyOffer::OpenByTap() {
    if (IsShopOpen())
        return _panelScenarios->OpenPanel(PanelName::BlackJackEnergyForProductPanel);
    TellWhenEnergyComes();
    return {};
}

void EnergyOffer::TellWhenEnergyComes() {
    auto* texts = _disappearingTexts.Find();
    const auto& refill = _energyService->DateTimeCounter().Value();
    const double now = FrameLoop::Current().Time();
    if (!texts || now < _nextMessage)
        return;
    _nextMessage = now + 1.5; // a quick second tap would write over the first message
    std::string message = "Out of energy!";
    if (refill)
        message +=
            fmt::format("\n+{} in {} min", _energyService->EnergyForTimer(),
                        std::max<std::int64_t>(ceil<std::chrono::minutes>(refill->Time.Value()).count(), 1));
    texts->ShowWhiteInfoMessage(std::move(message), {}, 1);
}

Task<> EnergyOffer::Open() const {
    return IsShopOpen()
               ? _panelScenarios->OpenPanelWithoutInputCheck(PanelName::BlackJackEnergyForProductPanel)
               : Task<>();
}

}
