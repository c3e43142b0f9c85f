#pragma once

#include "engine/templates/Templates.hpp"
#include "presentation/tutorial/TutorialStage.hpp"

#include <vector>

namespace Presentation {

struct TutorialConfig {
    static constexpr const char* FileName = "presentation/TutorialConfig";

    // In the order in which they are saved.
    std::vector<StageId> Stages;
    engine::TemplateHandle TutorialActor, RealTutorialActor;
    bool IsSkipTutorial = false;
};
BOOST_DESCRIBE_STRUCT(TutorialConfig, (), (Stages, TutorialActor, RealTutorialActor, IsSkipTutorial))

}
