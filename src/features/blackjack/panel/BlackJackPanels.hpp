#pragma once

namespace Features::BlackJack {

// Makes the panels around the table known to templates and to the panel service.
void AddBlackJackPanels();

}
