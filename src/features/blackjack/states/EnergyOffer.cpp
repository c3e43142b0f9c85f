#include "features/blackjack/states/EnergyOffer.hpp"

namespace Features::BlackJack {

using namespace engine;
using Global::PanelName;

Task<> EnergyOffer::OpenByTap() const {
    return IsShopOpen() ? _panelScenarios->OpenPanel(PanelName::BlackJackEnergyForProductPanel) : Task<>();
}

Task<> EnergyOffer::Open() const {
    return IsShopOpen()
               ? _panelScenarios->OpenPanelWithoutInputCheck(PanelName::BlackJackEnergyForProductPanel)
               : Task<>();
}

}
