#pragma once

#include "engine/config/Config.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

// For games that start afterwards: whether a new player's first hands are like all others.
inline void SkipTutorials(bool areSkipped = true) {
    using Presentation::TutorialConfig;
    auto config = *engine::Config<TutorialConfig>("presentation/TutorialConfig");
    config.IsSkipTutorial = areSkipped;
    engine::Config<TutorialConfig>::Replace("presentation/TutorialConfig", config);
}
