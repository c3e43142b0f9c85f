#pragma once

#include "engine/drawing/Sprite.hpp"
#include "presentation/tutorial/TutorialStage.hpp"

#include <map>

namespace Features::Dialogues {

struct DialoguePart {
    engine::SpriteHandle Sprite;
    std::string CharacterName;
    std::string Text;
};
BOOST_DESCRIBE_STRUCT(DialoguePart, (), (Sprite, CharacterName, Text))

struct DialogueSystemConfig {
    static constexpr const char* FileName = "dialogues/DialogueSystemConfig";

    // Without it nobody talks, and all lessons go on at once.
    bool IsOn = false;
    std::map<Presentation::StageId, std::string> TutorialDialogueKeys;
    std::map<std::string, std::vector<DialoguePart>> Dialogues;
};
BOOST_DESCRIBE_STRUCT(DialogueSystemConfig, (), (IsOn, TutorialDialogueKeys, Dialogues))

}
