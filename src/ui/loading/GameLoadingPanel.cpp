#include "ui/loading/GameLoadingPanel.hpp"

namespace Ui {

void GameLoadingPanel::Initialize() {
    FillBar = FillBarHorizontal(_fillBarImage);
    FillBar.Initialize();
}

void GameLoadingPanel::InitializeText(engine::Text& text) {
    _loadingTextImage->SetActive(false);
    DescriptionText = text;
}

}
