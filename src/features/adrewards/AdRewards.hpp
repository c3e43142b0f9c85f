#pragma once

namespace Features::AdRewards {

// Makes the panels known.
void AddAdRewards();

}
